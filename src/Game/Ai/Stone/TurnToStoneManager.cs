namespace App.Effects;

/// <summary>Petrifies people and vehicles that can be.</summary>
public sealed class TurnToStoneManager : Component
{
    public SceneObject? turnToStonePreffabEffect;

    /// <summary>Whoever was never petrified is prepared for it now: few in a city ever are.</summary>
    public void TurnToStone(SceneObject target, float damage)
    {
        // The stone keeps his own skin in mind, not the ice that he stands in.
        target.FindBelow<CharacterIce>().OrNull()?.ResetStates();
        if (!StoneOf(target).Exists())
            InitializeTurnToStone(target.TryFind(out VehicleComponents? _) ? typeof(VehicleComponents) : typeof(CharacterControl), target);
        StoneOf(target).OrNull()?.TurnToStone(damage);
    }

    /// <summary>Makes a person or a vehicle one that can be petrified.</summary>
    public void InitializeTurnToStone(Type type, SceneObject sender)
    {
        if (turnToStonePreffabEffect.Exists() && (type == typeof(CharacterControl) || type == typeof(VehicleComponents)))
            turnToStonePreffabEffect.Instantiate().Find<TurnableToStone>()!.Initialize(type, sender);
    }

    /// <summary>Whoever sits in a vehicle may have been petrified himself before.</summary>
    static TurnableToStone? StoneOf(SceneObject target) =>
        target.FindAllBelow<TurnableToStone>(includeInactive: true).Find(stone => stone.Object.Parent == target);
}
