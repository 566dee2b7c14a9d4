namespace App.GUI;

/// <summary>A list starts at its beginning each time that it is opened.</summary>
public sealed class AutomaticScrollToTop : Component
{
    Scrollbar? scrollbar;

    protected override void OnCreated() => scrollbar = Find<Scrollbar>();

    protected override void OnEnabled()
    {
        if (scrollbar.Exists())
            scrollbar.value = 1;
    }
}
