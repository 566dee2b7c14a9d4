/*
 * Binds the labels, buttons and stats of the shop to variables, so that the controller only writes
 * values and never touches a control. Clicks go the other way, through the actions that the
 * controller sets. What hangs on two values at once, the name label, is worked out on refresh
 * instead.
 */
namespace App.GUI;

/// <summary>One dog at a time: what it can do, what it costs, and whether it comes along.</summary>
public sealed class DogShopView : BaseView
{
    /// <summary>
    /// The controller hands these over as finished texts, the price with its currency sign and the
    /// action in capitals; nothing is formatted here.
    /// </summary>
    public readonly StringVar dogName = new(), dogBreed = new(), price = new(), action = new(), reviveTime = new();
    public readonly StringVar level = new(), health = new(), baseHealth = new(), damage = new(), damageBase = new();

    /// <summary>0 to 1, on the way to the next level.</summary>
    public readonly FloatVar expProgress = new();
    public readonly BoolVar isOwned = new(), isDead = new(), canRevive = new(), isReviveError = new();
    public readonly BoolVar showBaseStats = new(), showXP = new();

    public Button? buttonAction, buttonBack, buttonPrev, buttonNext, buttonRevive, buttonRename;
    public Label? textBreed, textName, textPrice, textReviveError, textReviveTime;

    /// <summary>Around everything about a death.</summary>
    public Label? textDead;

    /// <summary>With which a dead dog is brought back.</summary>
    public SceneObject? reviveControl;

    public Action? Action { get; set; }

    public Action? Close { get; set; }

    public Action? Next { get; set; }

    public Action? Prev { get; set; }

    public Action? Revive { get; set; }

    public Action? Rename { get; set; }

    public override PanelType GetViewType() => PanelType.DogShop;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        // Each of these lambdas reads its property when it is run, so an action may be set after
        // the binding.
        Bind(buttonAction, () => Action);
        Bind(buttonBack, () => Close);
        Bind(buttonPrev, () => Prev);
        Bind(buttonNext, () => Next);
        Bind(buttonRevive, () => Revive);
        Bind(buttonRename, () => Rename);
        Bind(textName, dogName);
        Bind(textBreed, dogBreed);
        Bind(textPrice, price);
        // The caption has no field of its own and is looked for below the button, even if it is
        // switched off. Without a button the label is null.
        Bind(buttonAction.OrNull()?.FindBelow<Label>(includeInactive: true), action);
        Bind(textReviveTime, reviveTime);
        Bind(textReviveError, isReviveError);
        Bind(textDead, isDead);
        // The second binding of this label: reviveTime gives its text, isDead whether it is seen.
        Bind(textReviveTime, isDead);
        Bind(reviveControl, canRevive);
        // Price and rename button exclude each other: a dog for sale has a price, an owned one can
        // be renamed.
        Bind(isOwned, isOwned =>
        {
            textPrice.SetActiveSafe(!isOwned);
            buttonRename.SetActiveSafe(isOwned);
        });
        // The stats panel is optional; without one the stat variables are simply bound to nothing.
        if (FindBelow<DogStatsControl>(includeInactive: true).OrNull() is { } stats)
            BindStats(stats);
    }

    protected override void OnShow(bool resume) => shared.Show(shared.scoreSnippet);

    protected override void OnRefresh(bool force)
    {
        // Two conditions decide here, so a change of either has to be looked at: an owned dog
        // without a name shows no label, nor does a named one that is not owned.
        if (VarIsDirty(isOwned, dogName))
            textName.SetActiveSafe(isOwned.Value && dogName.Value != "");
    }

    void BindStats(DogStatsControl stats)
    {
        Bind(level, value => stats.Level = value!);
        Bind(health, value => stats.Health = value!);
        Bind(baseHealth, value => stats.HealthBase = value!);
        Bind(damage, value => stats.Damage = value!);
        Bind(damageBase, value => stats.DamageBase = value!);
        Bind(expProgress, value => stats.Progress = value);
        Bind(showXP, value => stats.ShowExp = value);
        Bind(showBaseStats, value => stats.ShowBase = value);
    }
}
