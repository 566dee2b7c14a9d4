/*
 * Copies the state of the game into the variables that views draw. OnInitialize looks up the
 * sources once, as the scene type demands, and OnRefresh then picks the groups to update. A source
 * may be null, which leads to a fallback value or leaves the old one. In a game scene the order
 * counts: RefreshObjective reads the flags that RefreshBoss and RefreshMission have just written.
 */
namespace App.GUI;

/// <summary>Tells the screens what the game is up to; only what the scene has.</summary>
public sealed class VarsManager : AbstractVarsManager<MvcApp, GlobalVars, SharedGui, VarsManager>
{
    PlayerSaveEntity? playerSave;
    PlayerModel? player;
    CrimeManager? crimeManager;
    MissionTimer? missionTimer;
    MissionLabel? missionLabel;
    QuestManager? questManager;
    BossManager? bossManager;

    protected override void OnInitialize()
    {
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.PlayerSave;
        // In other scenes player stays null, and RefreshHero then changes nothing.
        if (app.sceneType.IsRequiredPlayerModel())
            player = ServiceLocator.GetPlayerModel();
        // The sources below are read only in a game scene, so elsewhere they stay null.
        if (app.sceneType != SceneType.Game)
            return;
        crimeManager = ServiceLocator.Get<CrimeManager>();
        missionTimer = ServiceLocator.Get<MissionTimer>(showError: true);
        missionLabel = ServiceLocator.Get<MissionLabel>(showError: true);
        questManager = ServiceLocator.Get<QuestManager>();
        bossManager = ServiceLocator.Get<BossManager>();
    }

    protected override void OnRefresh()
    {
        switch (app.sceneType)
        {
            case SceneType.Game:
                vars.crimeStarCount.Value = crimeManager.OrNull()?.StarCount ?? 0;
                RefreshBoss();
                RefreshScore();
                RefreshHero();
                RefreshWeapon();
                RefreshGrenade();
                RefreshMission();
                RefreshObjective();
                break;
            case SceneType.AirTracksMinigame or SceneType.PrisonFightClub:
                RefreshScore();
                RefreshHero();
                break;
            case SceneType.RouletteMiniGame or SceneType.BlackJackMiniGame:
                break;
            // Other defined scene types show just the score; a number outside the enumeration is
            // logged at each refresh.
            default:
                if (Enum.IsDefined(app.sceneType))
                    RefreshScore();
                else
                    Log.Error(EnumErrors.GetEnumNotDefinedError(app.sceneType));
                break;
        }
    }

    /// <summary>After the fight the last values stay.</summary>
    void RefreshBoss()
    {
        vars.boss.isThere.Value = bossManager.OrNull()?.ShowsBossStats == true;
        var boss = bossManager.OrNull()?.Boss;
        if (!boss.Exists())
            return;
        vars.boss.health.Value = boss.Health.OrNull()?.GetCurrentHealth() ?? 0;
        vars.boss.name.Value = boss.Name;
    }

    void RefreshScore() => vars.player.score.Value = playerSave?.score ?? 0;

    void RefreshHero()
    {
        if (player is null)
            return;
        var shown = vars.player;
        shown.health.Value = player.Health.OrNull()?.GetCurrentHealth() ?? 0;
        shown.armor.Value = player.Armor.OrNull()?.CurrentArmor ?? 0;
        shown.energy.Value = player.EnergyScript.OrNull()?.GetCurrentEnergy() ?? 0;
        shown.level.Value = player.Agent.OrNull()?.ExperienceManager.Level ?? 0;
        // Without a swim controller the three water values keep what they had.
        if (player.SwimController.OrNull() is not { } swimmer)
            return;
        // Turns an amount into a share, so 30 of 120 gives 0.25. This rests on a maximum above 0.
        shown.oxygen.Value = swimmer.currentOxygen / swimmer.maxOxygen;
        shown.inWater.Value = swimmer.Running();
        shown.underWater.Value = swimmer.Running() && swimmer.IsUnderwater();
    }

    /// <summary>With empty hands the last weapon's name and rounds stay.</summary>
    void RefreshWeapon()
    {
        var shown = vars.player.weapon;
        var held = WeaponHelper.GetWeaponInHand(player);
        shown.hasWeapon.Value = held.Exists();
        if (!held.Exists())
            return;
        shown.name.Value = held.GetGunName();
        shown.ammo.Value = held.GetAmmo();
        shown.ammoReserve.Value = held.GetAmmoReserve();
        // EnumVar holds a plain number, hence the cast.
        shown.type.Value = (int)held.GetGunType();
        shown.isMeleeWeapon.Value = held.GetGunType().IsMelee();
    }

    void RefreshGrenade()
    {
        var shown = vars.player.grenade;
        var held = player?.GrenadeThrowController.OrNull()?.GetGrenadeSave();
        shown.hasGrenade.Value = held is not null;
        if (held is null)
            return;
        shown.type.Value = (int)held.GunType;
        shown.ammo.Value = held.ammo;
    }

    void RefreshMission()
    {
        var shown = vars.simpleMission;
        shown.missionActive.Value = missionLabel.OrNull()?.Active ?? false;
        // While no mission is active, label, counter flag and time keep their last values, so
        // readers must look at missionActive first.
        if (!shown.missionActive.Value)
            return;
        // The flag can be true only if missionLabel was there, which is what the ! rests on.
        shown.missionLabel.Value = missionLabel!.Label;
        shown.counterActive.Value = missionTimer.OrNull()?.Active ?? false;
        shown.remainTime.Value = missionTimer.OrNull()?.GetRemainTime() ?? 0;
    }

    void RefreshObjective()
    {
        var objective = questManager.OrNull()?.CurrentQuest.OrNull()?.CurrentObjective;
        // Relies on both flags being fresh from this same refresh.
        var isBusy = vars.boss.isThere.Value || vars.simpleMission.missionActive.Value
            || player?.AimingController.OrNull()?.IsAiming == true;
        // An invitation gives way while the hero is busy: during a boss fight it is passed as
        // null, which empties the texts. An objective that is no invitation stays in view.
        vars.objective.Refresh(isBusy && objective.OrNull()?.IsInvitation == true ? null : objective);
    }
}
