namespace App.GUI;

/// <summary>Whoever has a dog that needs a place beside the hero.</summary>
public interface IDogEquipContext : IEngineObject
{
    List<Dog> Dogs { get; }

    void EquipSelected(DogManager.DogSlot slot);
}
