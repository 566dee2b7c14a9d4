/*
 * Fills the respawn view from the respawner's losses and the reward manager's list, and offers two
 * ways on. Reward opens the selection as a nested view; Close assigns the waiting rewards, may
 * show an advertisement, goes to the game view and then sends the message that the dialogue is
 * closed. Where one of the two services is missing, its part is skipped.
 */
using System.Text;

namespace App.GUI;

using static PlayerRespawner;

/// <summary>What the hero's death or arrest has cost him, and what he can have back.</summary>
public sealed class RespawnViewController : BaseController<RespawnView>
{
    const int ARMOR_TEXT_ID = 4004, DEAD_TEXT_ID = 4008, BUSTED_TEXT_ID = 4009, EMPTY_TEXT_ID = 4027;
    const int MEDICAL_AID_TEXT_ID = 4087, PRISON_RELEASE_TEXT_ID = 4088, ARREST_TEXT_ID = 4089;

    PlayerRespawner? respawner;
    RewardManager? rewards;
    PlayerModel player = null!;

    protected override void OnInitialize()
    {
        respawner = ServiceLocator.Get<PlayerRespawner>();
        rewards = ServiceLocator.Get<RewardManager>();
        player = ServiceLocator.GetPlayerModel();
        (view.Close, view.Reward) = (OnClose, OnReward);
    }

    protected override void OnShow(bool resume)
    {
        // Somebody may have sat in a car, which stays behind.
        ServiceLocator.Get<CameraManager>().OrNull()?.SetPlayerCamera();
        if (respawner.Exists())
        {
            view.header.Value = GetText(HeaderOf(respawner.RespawnReason));
            // An empty string means that nothing was lost; it decides both the caption of the
            // reward button and whether the list shows the text for no losses.
            var losses = Losses(respawner);
            view.hasLost.Value = losses != "";
            view.lostItems.Value = losses != "" ? losses : GetText(EMPTY_TEXT_ID) + "\n";
        }
        // Blank rewards are dropped before joining, so without any others the string is empty and
        // the view hides its list.
        view.receivedItems.Value = string.Join('\n', rewards.OrNull()?.Rewards.Where(static reward => reward != "") ?? []);
        shared.scoreSnippet.Active = true;
    }

    protected override void OnHide(bool suspend) => shared.scoreSnippet.Active = false;

    void OnClose()
    {
        if (rewards.Exists())
        {
            // The advertisement that may follow needs three things: a money penalty for death
            // other than 0 (a missing respawner passes too), no completed reward, and the
            // manager's consent.
            rewards.AssignWaitingRewards();
            // Where a death costs no money it costs no time either.
            if (respawner.OrNull() is not { MoneyDeadPenalty: 0 } && !rewards.HasAnyRewardCompleted()
                && rewards.CanShowInterestialAd(isAllowedAdForBuyedNoAds: false))
                ServiceLocator.Get<timeRekl>().OrNull()?.ShowAdsWithCountDown();
        }
        viewsManager.ShowView(PanelType.Game);
        ServiceLocator.SendMessage(MessageID.GUI.RespawnDialogClosed, this);
    }

    void OnReward() => viewsManager.ShowNestedView(PanelType.RewardSelection);

    /// <summary>One a line; empty when there are none.</summary>
    string Losses(PlayerRespawner lost)
    {
        var lines = new StringBuilder();
        // With 50 lost by a death the line reads "50 $" and then the medical aid text; an arrest
        // takes the prison release text.
        if (lost.LostMoney > 0)
            lines.Append($"{lost.LostMoney} $ {GetText(CostOf(lost.RespawnReason))}\n");
        // A gun is listed only if the shot controller yields it, since its name comes from there.
        if (lost.LostWeapon.IsGun())
        {
            var weapon = player.ShotController.OrNull()?.GetWeapon(lost.LostWeapon);
            if (weapon.Exists())
                lines.Append($"{weapon.GetGunName()} {GetText(ARREST_TEXT_ID)}\n");
        }
        if (lost.LostArmor > 0)
            lines.Append(GetText(ARMOR_TEXT_ID)).Append('\n');
        return lines.ToString();
    }

    static int HeaderOf(RespawnType reason)
    {
        // Any other reason is logged but doesn't stop the view: its header takes text 0.
        if (reason is not (RespawnType.Busted or RespawnType.Dead))
            Log.Error($"Unknown RespawnType {reason}");
        return reason switch { RespawnType.Busted => BUSTED_TEXT_ID, RespawnType.Dead => DEAD_TEXT_ID, _ => 0 };
    }

    static int CostOf(RespawnType reason) => reason switch
    {
        RespawnType.Busted => PRISON_RELEASE_TEXT_ID,
        RespawnType.Dead => MEDICAL_AID_TEXT_ID,
        _ => 0,
    };

    static string GetText(int id) => LocalizationManager.GetLocalizedText(id);
}
