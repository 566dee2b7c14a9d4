/*
 * Fills two menu buttons from PlennixSDK, one for the contact text and one for the privacy text.
 * OnFirstFrame fetches the network; without one, both buttons are left as they are. The contact
 * button appears once the network has delivered its text, which is kept here until a click shows
 * it.
 */
namespace App.Util.Ads;

/// <summary>Whom players can ask, and what becomes of what they do: the publisher's network tells it in the menu.</summary>
public sealed class PLENNIXMenu : Component
{
    const int DeskText = 31008;

    /// <summary>Hidden until there is something to tell.</summary>
    public SceneObject contactInformationButton = null!, privacyPolicyPLENNIX = null!;

    PlennixSDK? network;
    string contactInformation = "";
    bool canDisplayInformationButton;

    protected override void OnFirstFrame()
    {
        network = PlennixSDK.GetInstance();
        if (network is null)
            return;
        contactInformationButton.Find<Button>()!.AddClickListener(CSContactInformationButton);
        privacyPolicyPLENNIX.Find<Button>()!.AddClickListener(network.PrivacyPolicy);
        privacyPolicyPLENNIX.Active = true;
        // Comes after the click handler is attached, as PlennixSDK answers within this call and
        // the button shows at once.
        network.CSContactInformationAPI(PlenxActionSuccessCallback, PlenxActionFailedCallback);
    }

    protected override void OnFrame()
    {
        if (network is { ShouldUseSDKExit: true } && Input.Pressed(Key.Escape))
            network.Exit();
    }

    void PlenxActionSuccessCallback(string message)
    {
        (contactInformation, canDisplayInformationButton) = (message, true);
        ContactInfoButtonActive(true);
    }

    void PlenxActionFailedCallback()
    {
        canDisplayInformationButton = false;
        ContactInfoButtonActive(false);
    }

    /// <summary>
    /// Needs the flag as well as the wish, so the callbacks set the flag first.
    /// </summary>
    void ContactInfoButtonActive(bool isWanted) => contactInformationButton.Active = isWanted && canDisplayInformationButton;

    void CSContactInformationButton() =>
        network!.CSContactInformationDialog(LocalizationManager.GetLocalizedText(DeskText), contactInformation);
}
