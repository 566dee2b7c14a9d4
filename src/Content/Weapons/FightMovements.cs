using Content.Clips.Fighting;

namespace Content.Weapons;

/// <summary>The catalogue of hand-to-hand fighting: what the movements are made of and how much they hurt.</summary>
static class FightMovements
{
    /// <summary>Seconds before the end of a state from which a movement may end.</summary>
    const float ExitTime = 0.12f;

    /// <summary>Share of a reaction that may be left out, so that whoever is struck can strike back or run before the next blow.</summary>
    const float ReelingLeft = 0.6f;

    [Asset("Settings/FightMovements")]
    static FightMovementDefinitions Catalogue() => new()
    {
        definitions =
        [
            Movement("OneTwo", Strike("Jab", 12, FightHitHeight.High), Strike("Cross", 16, FightHitHeight.High),
                Strike("Uppercut", 26, FightHitHeight.High, FightHitPower.Stagger)),
            Movement("Ribs", Strike("Hook", 16, FightHitHeight.High, from: -60),
                Strike("Knee", 24, FightHitHeight.Mid, FightHitPower.Medium, at: 0.65f)),
            Movement("Kicks", Strike("FrontKick", 18, FightHitHeight.Mid, FightHitPower.Medium, at: 1.05f),
                Strike("RoundKick", 28, FightHitHeight.Mid, FightHitPower.Stagger, from: 60, at: 1.05f)),
        ],
        grabDefinitions = [.. Grabs.Duets.Select(Grab)],
        customHitDefinitions = [.. Grabs.Duets.Select(Grabbed)],
        hitDefinitions = [.. Reactions.All.Select(Reaction)],
        katanaDefinitions =
        [
            Movement("CrossCut", Strike("DoubleKatanaCut", 0, FightHitHeight.High), Strike("DoubleKatanaSpin", 0, FightHitHeight.Mid)),
            Movement("Thrust", Strike("DoubleKatanaThrust", 0, FightHitHeight.Mid)),
        ],
    };

    static FightMovementDefinition Movement(string id, params (AnimationDefinition State, FightHitDefinition Hit)[] strikes) => new()
    {
        tid = id,
        animations = [.. strikes.Select(strike => strike.State)],
        hits = [.. strikes.Select(strike => strike.Hit)],
    };

    /// <param name="from">Degrees by which it comes from the side.</param>
    /// <param name="at">Metres between the two when it lands.</param>
    static (AnimationDefinition, FightHitDefinition) Strike(string state, float damage, FightHitHeight height,
        FightHitPower power = FightHitPower.Weak, float from = 0, float at = 0.95f) =>
        (State(state, distance: at), new() { damage = damage, height = height, power = power, yAngleOffset = from });

    static AnimationDefinition State(string name, bool movesTwo = false, float exitTime = ExitTime, float distance = 0) => new()
    {
        name = name, kinematic = movesTwo, preventYRotation = movesTwo, maxRemainExitTime = exitTime, distance = distance,
        useCustomTransition = true, customTransitionDuration = 0.1f,
    };

    static FightMovementDefinition Grab(Duet duet) => new()
    {
        tid = duet.Attacker.Name,
        animations = [State(duet.Attacker.Name, movesTwo: true)],
        hits = [.. duet.Damage.Select(damage => new FightHitDefinition { damage = damage, power = FightHitPower.Stagger })],
        useCustomHit = true, customHitTid = duet.Victim.Name,
        // The ground is no obstacle, nor are the two themselves.
        testSpace = true, testSpaceCapsule = new() { start = new(0, 1.1f, 0.1f - duet.Behind), end = new(0, 1.1f, 1.1f), radius = 0.6f },
        positionZoffset = 1 - duet.Distance,
        unlockedAtSkillLevel = duet.Level,
    };

    static FightMovementDefinition Grabbed(Duet duet) => new()
    {
        tid = duet.Victim.Name,
        animations = [State(duet.Victim.Name, movesTwo: true)],
        alwaysRagdollize = true, ragdollTime = duet.DropsAt * duet.Victim.Length,
        useCustomRagdollSpeed = duet.Flight is not null, ragdollSpeed = duet.Flight ?? default,
    };

    /// <summary>Who is killed by the strike drops while he reels.</summary>
    static FightMovementDefinition Reaction(AnimationClip clip) => new()
    {
        tid = clip.Name,
        animations = [State(clip.Name, exitTime: clip.Length * ReelingLeft)],
        ragdollTime = 0.15f,
    };
}
