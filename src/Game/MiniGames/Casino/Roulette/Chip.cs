namespace RouletteGame;

/// <summary>A chip of the rack: a tap makes it the one that is bet with.</summary>
public sealed class Chip : Component, IPointerClick
{
    const float SelectedSize = 1.2f;

    public int value = 1;

    Vector3 startScale;

    public void OnPointerClick(PointerEvent pointer) => ChipManager.Instance.selected = this;

    protected override void OnCreated() => startScale = Transform.LocalScale;

    protected override void OnFrame() =>
        Transform.LocalScale = ChipManager.Instance.selected == this ? startScale * SelectedSize : startScale;
}
