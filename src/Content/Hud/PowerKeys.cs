using static Content.Hud.ActionKeys;
using static Content.Ui.UiKit;

namespace Content.Hud;

/// <summary>The three buttons for powers, for places that have no screens of their own.</summary>
static class PowerKeys
{
    [Template("Hud/PowerKeys")]
    static SceneObject Build() =>
        Screen("Powers", TopRow(Key("PrimaryAbility", "Star"), Key("SecondaryAbility", "Star"), Key("TertiaryAbility", "Star")));
}
