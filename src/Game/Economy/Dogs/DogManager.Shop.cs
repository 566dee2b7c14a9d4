namespace App.Dogs;

/// <summary>Which dogs there are to have, and which of them come along.</summary>
public partial class DogManager
{
    /// <summary>One dog of every breed, owned or not, for whoever shows them.</summary>
    public void LoadAllDogs(List<Dog> into)
    {
        foreach (var entity in playerSave?.dogs ?? [])
            Create(entity, into);
    }

    public DogSaveEntity? GetDogSave(Dog? dog) => dog.Exists() ? playerSave?.GetDogSave(dog.Settings.id) : null;

    /// <summary>False, and nothing changes, when the cash is not enough or there is nothing to buy.</summary>
    public bool Buy(Dog? dog)
    {
        if (GetDogSave(dog) is not { isOwned: false } entity || !playerSave!.Pay(dog!.Settings.price, autoSave: false))
            return false;
        entity.isOwned = true;
        playerSave.Save();
        return true;
    }

    /// <summary>Whoever had this place leaves it. The dogs of this scene stay as they are.</summary>
    public void Equip(Dog? dog, DogSlot slot)
    {
        if (GetDogSave(dog) is not { } entity)
            return;
        foreach (var other in playerSave!.dogs)
            if (slot != DogSlot.None && other.Slot == (int)slot)
                Move(other, DogSlot.None);
        Move(entity, slot);
    }

    public void Unequip(Dog? dog) => Equip(dog, DogSlot.None);

    static void Move(DogSaveEntity dog, DogSlot slot)
    {
        dog.Slot = (int)slot;
        dog.Save();
    }
}
