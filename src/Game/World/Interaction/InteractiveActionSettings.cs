/*
 * Binds the generic settings asset to action items, adding no members.
 */
namespace App.Interactives.Actions;

public sealed class InteractiveActionSettings : SettingsAsset<InteractiveActionItemSettings>;
