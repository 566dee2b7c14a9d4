namespace Engine.Scenes;

/// <summary>How far a component has come; each stage is reached once.</summary>
internal enum LifeStage
{
    Dormant,
    Live,
    Created,
    Started,
}
