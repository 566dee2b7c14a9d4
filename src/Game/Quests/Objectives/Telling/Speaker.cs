namespace App.Quests;

/// <summary>Somebody who has something to tell. While he does, the picture shows him.</summary>
public sealed class Speaker : Component
{
    /// <summary>Text with the name under which he speaks.</summary>
    [LocalizeID]
    public int nameID;

    /// <summary>Metres from which one hears him, also across a meadow.</summary>
    const float Earshot = 30;

    /// <summary>A counter speaks through whoever serves at it.</summary>
    SceneObject? Person => !TryFind(out RestingPlace? counter) ? Object
        : counter.Guest is PastimeAIModule keeper ? keeper.ComponentsRoot.Object : null;

    /// <summary>
    /// Somebody has his place there who can't tell anything yet: one of the two lies on the ground, or the hero drives past, strikes or
    /// was just hurt.
    /// </summary>
    public static bool IsBadMoment(Vector3 place, PlayerModel hero)
    {
        // Between two blows there is time for a word: else nobody could hear her with the police at his heels.
        const float Beside = 2.5f, Pain = 0.5f;
        var isBusy = hero.FightController.OrNull()?.GetMovementHandler.Definition is not null
            || hero.meleeWeaponController.OrNull()?.IsInAttackState == true
            || hero.Health.OrNull()?.AttackedRecently(Pain) == true || hero.RagdollHelper.OrNull()?.Ragdolled == true
            || (hero.PlayerMonitor.OrNull()?.GetVehicle()).OrNull() is { OpenableVelocity: false };
        return World.FindAll<Speaker>().Exists(speaker => Vector3.Distance(speaker.Transform.Position, place) < Beside
            && (isBusy || speaker.Find<RagdollHelper>().OrNull()?.Ragdolled == true));
    }

    /// <summary>Whoever begins this step with his words lies on the ground nearby, and will soon be up again.</summary>
    public static bool IsDown(GameplayObjective step) => step.HeaderTextID != 0 && step.Player.Transform.OrNull() is { } hero
        && Near(hero.Position, step.HeaderTextID).OrNull() is { } speaker && speaker.Find<ComesRound>().Exists()
        && speaker.Find<RagdollHelper>().OrNull()?.Ragdolled == true;

    public static SceneObject? Near(Vector3 listener, int nameID) =>
        World.FindAll<Speaker>().Find(speaker => speaker.nameID == nameID && speaker.Object.ActiveInHierarchy
            && Vector3.Distance(speaker.Transform.Position, listener) < Earshot).OrNull()?.Person;
}
