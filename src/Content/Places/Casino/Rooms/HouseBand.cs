/*
 * Writes the casino's tune as a song in code and plays the recording from one of two places.
 * OnStage and FarAway differ in how the sound spreads, and both hand their source to Playing,
 * which adds the clip. The clip is found by the path that Velvet carries in its Asset attribute.
 */
using Content.Music;
using static Content.Music.Band;
using static Content.Music.Drums;
using static Content.Things.Placing;

namespace Content.Places.Casino.Rooms;

/// <summary>The piano on the stage with its friends in the dark behind.</summary>
static class HouseBand
{
    /// <summary>Near enough for everybody in the hall, softer at the door.</summary>
    public static SceneObject OnStage() => Playing(new() { spatialBlend = 0.8f, minDistance = 9, maxDistance = 90 });

    /// <summary>For a table that is larger than life: from somewhere behind the player.</summary>
    public static SceneObject FarAway() => Playing(new() { spatialBlend = 1, minDistance = 25 }).At(-20, 20, -70);

    /// <summary>
    /// Sets the clip on the source it is given, so each caller passes a new one.
    /// </summary>
    static SceneObject Playing(AudioSource sound)
    {
        sound.clip = Resources.Load<AudioClip>("Places/Casino/Velvet");
        return HouseMusic.Build("House band", sound);
    }

    [Asset("Places/Casino/Velvet")]
    static AudioClip Velvet()
    {
        // Eight chords, ending on C7, which leads on to the next section as well as back to F.
        var verse = new Section("Fmaj7 | Dm7 | Gm7 | C7 | Am7 | D7 | Gm7 | C7")
        {
            { Bass, "rtfs | rtfo | rtfs | ofts" }, { Hat, "x.xgx.xg" }, { Rim, "..x...x." }, { Keys, "x--..x-- | ..x-x---" },
            { Piano, "5---3-5- | 6-5---.. | 4---2-4- | 5-3---.. | 3---5-1'- | 7-6---.. | 6-5-4-2- | 3---...." },
        };
        // The whistle has one group for each of the eight chords; change the chords and its notes
        // have to follow.
        var hum = new Section("Bbmaj7 | Bbmaj7 | Am7 | D7 | Gm7 | C7 | Fmaj7 | C7")
        {
            { Bass, "rtfs | rtfo | rtfs | ofts" }, { Hat, "x.xgx.xg" }, { Rim, "..x...x." }, { Piano, "x---..x- | ..x---x-" },
            { Strings, "x-------" },
            { Whistle, "4,---6,--- | 1---6,--- | 5,---3,--- | 1---6,--- | 2---4--- | 3---2--- | 1------- | ........" },
        };
        // Starts from verse with its chords and names just the parts that differ, so a change to
        // verse's chords has to suit this piano line too.
        var calm = new Section(verse) { { Piano, "..5-1'-.. | 3'---.... | ..4-6-.. | 2'---...." }, { Strings, "x-------" },
            { Rim, "" } };
        // Verse and hum each appear twice, so an edit to one is heard in both places. The form
        // ends on hum's C7, which pulls back to the Fmaj7 at the start when the song goes round.
        return new Song("Velvet", "F major", 92) { Swing = 0.66f, Room = 0.6f, GoesRound = true, Form = [verse, hum, verse, calm, hum] }
            .Record();
    }
}
