/*
 * Cuts to the next camera when a collider with a listed tag enters, provided it belongs to a
 * fighter who is not a secondary one.
 */
namespace App.Player;

/// <summary>Shows the next shot when a fighter passes by.</summary>
public sealed class CameraSwitchTrigger : Component
{
    public string[] TargetInitiatorTags = [];
    public CameraAnimationBase? NextCamera;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!TargetInitiatorTags.Contains(contact.Other.Object.Tag)
            || !contact.Other.Object.TryFindAbove(out BaseFighter? fighter) || fighter.SecondaryFighter)
            return;
        // Goes out before Play, or it could stop the new shot too.
        ServiceLocator.SendMessage(MessageID.GameEvents.StopAllCamerasAnimations, this);
        NextCamera.OrNull()?.Play();
    }
}
