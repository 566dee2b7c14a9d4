using Content.Bystanders;
using Content.Clips.Streets;

namespace Content.TownSquare.People;

/// <summary>Plays the guitar on the bandstand. One hears him from there, and he stops when he is knocked over.</summary>
static class StreetMusician
{
    public static SceneObject Build()
    {
        var musician = Bystander.Person("Man03").Doing(Solo.Of(Labour.Strum)).Holding(Belongings.Guitar(), HumanBone.Chest)
            .With(new SoundWhileStanding()).Sounding("Sounds/Music/StreetGuitar", near: 3, far: 45, endless: true);
        musician.Name = "Musician";
        return musician;
    }
}
