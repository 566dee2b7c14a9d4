namespace App.Clothing;

/// <summary>Shows one of several looks each time a person is used again.</summary>
public sealed class RandomChangeClothNPC : Component, IResetable
{
    public SceneObject[] Cloths = [];

    public void ResetStates()
    {
        foreach (var cloth in Cloths)
            cloth.Active = false;
        if (Cloths.Length > 0)
            Chance.Of(Cloths).Active = true;
    }
}
