/*
 * Draws one aeroplane with its prices and shows one of three buttons, depending on State.
 * Initialize fills the row once; Refresh then updates the price and the colours. Presses go
 * through Answer, which drops those that follow too fast and raises the event with the row itself.
 * The row doesn't change its own State: whoever handles the event does.
 */
namespace App.GUI;

/// <summary>An aeroplane in the hangar's list, with the one thing that can be done about it now.</summary>
public sealed class AirplaneItemControl : Component
{
    public Label? textName, textPrice, textRepairPrice, textRespawnPrice;
    public Image? image;
    public Button? buttonBuy, buttonSpawn, buttonRespawn;

    static readonly Color tooDear = Palette.Red;

    /// <summary>One button takes the place of another: a press too many would call the aeroplane back as well, for a fee.</summary>
    readonly DurationTimer pressTimer = new(TimeType.Unscaled);

    Color colorPrice, colorRespawn;

    public event Action<AirplaneItemControl>? ItemBuy, ItemSpawn, ItemRespawn;

    public enum EState
    {
        Buy = 0,
        Spawn = 1,
        Respawn = 2,
    }

    public AirplaneSettingsItem Settings { get; private set; } = null!;

    public string ID => Settings.id;

    public EState State
    {
        get;
        set
        {
            field = value;
            buttonBuy.SetActiveSafe(value == EState.Buy);
            buttonSpawn.SetActiveSafe(value == EState.Spawn);
            buttonRespawn.SetActiveSafe(value == EState.Respawn);
        }
    }

    /// <summary>
    /// To be called once, since each call adds listeners again. It must come before Refresh,
    /// because the labels' own colours are kept here and a later call could keep the red.
    /// </summary>
    public void Initialize(AirplaneSettingsItem settings, int price)
    {
        Settings = settings;
        textName.OrNull()?.text = settings.name;
        image.OrNull()?.picture = settings.image;
        (colorPrice, colorRespawn) = (textPrice.OrNull()?.color ?? Color.White, textRespawnPrice.OrNull()?.color ?? Color.White);
        SetPrice(textPrice, price);
        SetPrice(textRepairPrice, settings.repairPrice);
        SetPrice(textRespawnPrice, settings.respawnPrice);
        // The lambdas read the events when pressed, so handlers added after Initialize are called
        // too.
        buttonBuy.AddClickListener(() => Answer(ItemBuy));
        buttonSpawn.AddClickListener(() => Answer(ItemSpawn));
        buttonRespawn.AddClickListener(() => Answer(ItemRespawn));
    }

    /// <summary>What the player can't pay is red.</summary>
    public void Refresh(bool canBuy, bool canRespawn, int price)
    {
        // Only the purchase price is written again; the repair and respawn prices stay as
        // Initialize wrote them.
        SetPrice(textPrice, price);
        textPrice.OrNull()?.color = canBuy ? colorPrice : tooDear;
        textRespawnPrice.OrNull()?.color = canRespawn ? colorRespawn : tooDear;
    }

    public static void SetPrice(Label? text, int price) => text.OrNull()?.text = $"C{price}";

    void Answer(Action<AirplaneItemControl>? press)
    {
        // Asked before the timer is run again, or this press would count as its own predecessor.
        // Dropped presses run the timer too, so a quick series yields one event until there is a
        // pause.
        var isTooMany = pressTimer.InProgress();
        pressTimer.Run(InputUtils.DoubleClick);
        if (!isTooMany)
            press?.Invoke(this);
    }
}
