/*
 * Builds the box that stands for one entry of the loot settings, together with the clip that opens
 * it. The rarity picks the look and the pace of its floating, and the entry's id names the object
 * and goes into its LootBox. LootBox holds the model, the model holds the clip player, and the
 * clip moves the parts by name. The two public numbers are shared with LootShow, which times and
 * places its effects by them.
 */
using Content.Places.LootRoom;

namespace Content.Loot;

/// <summary>A box that can be bought and opened.</summary>
static class LootChest
{
    /// <summary>Until the lid flies open.</summary>
    public const float SecondsOfUnrest = 1.5f;

    /// <summary>Metres above the floor at which things hang that came out of a box.</summary>
    public const float ThingHeight = 0.9f;

    /// <summary>
    /// Seconds of the opening clip, whose keys run from 0 to 1. Taken as shares of it, the lid's
    /// last rest at 0.73 comes after 1.46 seconds, close to SecondsOfUnrest, so change both
    /// together.
    /// </summary>
    const float Length = 2;

    public static SceneObject Build(LootBoxSettingsItem box, Transform camera)
    {
        var chest = LootBoxes.Build(box.rarity);
        // The clip finds what it moves by name: this has to match the "Chest" track of the
        // opening.
        chest.Name = "Chest";
        var lid = new ClipPlayer { clip = opening };
        var model = new LootBoxModel { openAnimation = lid };
        return new(box.id)
        {
            Components =
            {
                new LootBox
                {
                    lootBoxID = box.id, rarityType = box.rarity, model = model, cameraShopPosition = camera,
                    effectSettings = Resources.Load<LootSystemEffectSetting>("Loot/Show")!,
                },
                new LootBoxShopItem(),
            },
            Children =
            {
                new SceneObject("Floating")
                {
                    // The floating moves this object and the clip moves the chest below it, so
                    // neither overwrites the other. Rarer boxes float more slowly: a rarity of
                    // value 2 takes 3.4 + 0.8 = 4.2 seconds a wave.
                    Components =
                    {
                        new Bobbing { height = 0.05f, degreesPerSecond = 0, secondsPerWave = 3.4f + (int)box.rarity * 0.4f }, lid, model
                    },
                    Children = { chest },
                },
            },
        };
    }

    /// <summary>It jumps about, more and more, until it can't hold any longer.</summary>
    static readonly AnimationClip opening = new PartClip("OpenBox", Length)
    {
        Tracks =
        {
            ["Chest"] =
            {
                { 0, PartPose.Rest }, { 0.08f, Jump(0.05f, 3) }, { 0.16f, PartPose.Rest }, { 0.24f, Jump(0.08f, -5) },
                { 0.32f, PartPose.Rest },
                { 0.4f, Jump(0.12f, 7) }, { 0.47f, PartPose.Rest }, { 0.54f, Jump(0.16f, -9) }, { 0.6f, PartPose.Rest },
                { 0.66f, Jump(0.2f, 8) },
                { 0.72f, PartPose.Moved(0, -0.08f, 0) with { Size = new(1.1f, 0.82f, 1.1f) } },
                { 0.79f, PartPose.Moved(0, 0.12f, 0) with { Size = new(0.94f, 1.12f, 0.94f) } }, { 0.9f, PartPose.Rest },
            },
            ["Lid"] =
            {
                { 0, PartPose.Rest }, { 0.08f, PartPose.Turned(8) }, { 0.16f, PartPose.Rest }, { 0.24f, PartPose.Turned(12) },
                { 0.32f, PartPose.Rest },
                { 0.4f, PartPose.Turned(17) }, { 0.47f, PartPose.Rest }, { 0.54f, PartPose.Turned(22) }, { 0.6f, PartPose.Rest },
                { 0.66f, PartPose.Turned(26) }, { 0.73f, PartPose.Rest }, { 0.82f, PartPose.Turned(128) }, { 0.92f, PartPose.Turned(106) },
                { 1, PartPose.Turned(112) },
            },
        },
    };

    /// <summary>
    /// Metres up, and degrees of roll about the z axis. The callers change the sign from jump to
    /// jump, so that the box tips to one side and then to the other.
    /// </summary>
    static PartPose Jump(float height, float roll) => new(new(0, height, 0), new(0, 0, roll));
}
