namespace Engine.Scenes;

/// <summary>How far a component has come; each stage is reached once.</summary>
internal enum LifeStage
{
    /// <summary>Told to be over, also while its last hook still runs.</summary>
    Ended = -1,
    Dormant,
    /// <summary>In the world, and not yet woken.</summary>
    Entered,
    Created,
    Started,
}
