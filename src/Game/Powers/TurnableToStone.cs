namespace App.Powers;

/// <summary>Somebody or something that can be petrified; made once for each.</summary>
public sealed class TurnableToStone : Component
{
    public void Initialize(Type type, SceneObject target) { } // open

    public void TurnToStone(float damage) { } // open
}
