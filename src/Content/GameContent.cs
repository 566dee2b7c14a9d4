namespace Content;

/// <summary>The door to everything authored: scenes, templates, catalogues, sounds and keys.</summary>
public static class GameContent
{
    public static void Register()
    {
        Resources.Register(typeof(GameContent).Assembly);
        Controls.KeyMap.Apply();
    }
}
