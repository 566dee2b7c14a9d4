namespace App.Ads;

/// <summary>Asks whether an edition may show the videos of its advertising network.</summary>
[CreationOrder(WakeOrder.Edition + 1)]
public sealed class VideoAdsConsentContents : Component
{
    public GameTitle GameTitle;

    /// <summary>By which the network knows the edition. Counts for nothing yet.</summary>
    public string gameId = "", gameIdIOS = "";

    Canvas? canvas;

    public Button? ButtonAccept { get; private set; }

    public Canvas? GetCanvas() => canvas.Exists() ? canvas : canvas = FindBelow<Canvas>(includeInactive: true);

    public void SetActiveGUI(bool isActive) => GetCanvas().SetActiveSafe(isActive);

    protected override void OnCreated() => ButtonAccept = FindBelow<Button>(includeInactive: true);
}
