namespace App.Fighting;

/// <summary>Knows the reaction to every strike; one a scene.</summary>
public sealed class HitResolver : Component
{
    public FightMovementDefinitions definitions = null!;

    /// <summary>By height, power and side.</summary>
    readonly FightMovementDefinition?[,,] basicHits = new FightMovementDefinition?[2, 3, 4];
    bool initialized;

    /// <summary>Null when nothing fits; the strike hurts all the same.</summary>
    public FightMovementDefinition? ResolveHit(FightHitDefinition hit, Transform aggressor, Transform victim)
    {
        if (!initialized)
            FillTable();
        var side = SideOf(hit, AngleTo(aggressor, victim) + hit.yAngleOffset);
        // Nobody reels from a blow to the head: he takes it or he staggers.
        return basicHits[(int)hit.height, (int)hit.power, (int)side]
            ?? basicHits[(int)hit.height, (int)FightHitPower.Weak, (int)side];
    }

    public FightMovementDefinition? ResolveCustomMovementDefinition(string id) =>
        definitions.customHitDefinitions.Find(movement => movement.tid == id);

    protected override void OnCreated() => FillTable();

    void FillTable()
    {
        initialized = true;
        foreach (var height in Enum.GetValues<FightHitHeight>())
            foreach (var power in Enum.GetValues<FightHitPower>())
                foreach (var side in Enum.GetValues<BasicHitSide>())
                    basicHits[(int)height, (int)power, (int)side] =
                        definitions.hitDefinitions.Find(movement => movement.tid == $"Hit{height}{side}{power}");
    }

    /// <summary>Degrees to the right of where the victim looks.</summary>
    static float AngleTo(Transform aggressor, Transform victim) =>
        HeadingOf(aggressor.Position - victim.Position) - HeadingOf(victim.Forward);

    static float HeadingOf(Vector3 direction) => MathF.Atan2(direction.X, direction.Z) * Maths.RadiansToDegrees;

    static BasicHitSide SideOf(FightHitDefinition hit, float degrees)
    {
        degrees = Maths.Repeat(degrees, 360);
        if (hit is { height: FightHitHeight.High, power: FightHitPower.Stagger })
            return degrees is >= 90 and <= 270 ? BasicHitSide.Back : BasicHitSide.Front;
        return degrees switch
        {
            < 45 or > 315 => BasicHitSide.Front,
            < 135 => BasicHitSide.Right,
            < 225 => BasicHitSide.Back,
            _ => BasicHitSide.Left,
        };
    }
}
