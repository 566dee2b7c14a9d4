namespace Bots;

/// <summary>Finds people who drown though neither the hero nor a vehicle has touched them: they went into the water alone.</summary>
sealed class DrownWatch(Findings findings)
{
    /// <summary>Metres around the hero in which he may have shoved somebody.</summary>
    const float ArmsLength = 1.2f;

    /// <summary>Those who were well and alone when they were last seen on land.</summary>
    readonly HashSet<SceneObject> unharmed = [];

    public void Forget() => unharmed.Clear();

    public void Look(List<SceneObject> people, Vector3 hero)
    {
        foreach (var person in people)
        {
            if (!person.TryFind(out Drowning? drowning) || !person.TryFind(out Health? health))
                continue;
            if (health.Dead())
            {
                if (unharmed.Remove(person) && drowning.IsUnderWater && health.DeathDamageType == DamageTypes.Internal)
                    findings.Add("drowns for no reason", $"{Account.Of(person)}, the hero at {hero:0}");
            }
            else if (!drowning.IsUnderWater)
            {
                if (IsUnharmed(person, health) && Vector3.Distance(person.Transform.Position, hero) > ArmsLength)
                    unharmed.Add(person);
                else
                    unharmed.Remove(person);
            }
        }
    }

    static bool IsUnharmed(SceneObject person, Health health) => !person.Parent.Exists() && health.GetCurrentHealth() == 1
        && person.Find<RagdollHelper>().OrNull()?.Ragdolled != true;
}
