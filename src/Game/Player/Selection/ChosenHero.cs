namespace App.Player;

/// <summary>What all ways of choosing a hero share.</summary>
static class ChosenHero
{
    /// <summary>The stored number may come from another list; then it is the first one.</summary>
    public static T? Chosen<T>(this T[] choices, int stored) where T : class
    {
        if (stored >= 0 && stored < choices.Length)
            return choices[stored];
        if (choices.Length > 1)
            Log.Warning($"There is no character {stored} of {choices.Length}; the first one plays.");
        return choices.FirstOrDefault();
    }

    /// <summary>From now on he is the hero for everybody.</summary>
    public static void Introduce(SceneObject hero, int colorIndex)
    {
        var player = ServiceLocator.GetPlayerModel();
        if (player.HeroObject != hero)
            player.SetPlayer(hero);
        player.ColorManager.OrNull()?.SetColorIndex(colorIndex);
        MakeReady(hero);
    }

    /// <summary>His first sprint, his first flight and his first fall are no moment to look for what they need.</summary>
    static void MakeReady(SceneObject hero)
    {
        foreach (var animator in hero.FindAllBelow<Animator>(includeInactive: true))
            animator.MeetListeners();
        foreach (var particles in hero.FindAllBelow<ParticleSystem>(includeInactive: true))
            particles.MakeRoom();
        PhysicsRehearsal.Meet(hero);
    }
}
