namespace App.Minigames;

/// <summary>The hero in the ring. His strength stays his own; here he is only presented.</summary>
public sealed class PlayerFighter : BaseFighter
{
    const string HeroName = "Player";

    PlayerController playerController = null!;

    /// <summary>Until the fight begins he does not obey the player.</summary>
    public override void Prepare(Transform spawnPoint, EntranceTargetPoint ringSpot, FighterStats stats)
    {
        base.Prepare(spawnPoint, ringSpot, stats);
        Stats.Name = HeroName;
        playerController.Enabled = false;
    }

    public override void Celebrate()
    {
        playerController.Enabled = false;
        base.Celebrate();
    }

    public void Release() => playerController.Enabled = true;

    protected override void Initialize()
    {
        base.Initialize();
        playerController = this.GetComponentSafe<PlayerController>()!;
        LeaveKatanas();
    }

    /// <summary>In the ring everybody has bare hands.</summary>
    void LeaveKatanas()
    {
        var (guns, blades) = (this.GetComponentSafe<ShotController>()!, this.GetComponentSafe<MeleeWeaponController>()!);
        guns.HideDefaultWeapon();
        guns.defaultFightType = blades.defaultFightType = FightType.Unarmed;
    }
}
