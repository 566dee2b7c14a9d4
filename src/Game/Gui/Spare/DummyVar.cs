namespace App.GUI;

/// <summary>Holds nothing and only tells that something has changed.</summary>
public sealed class DummyVar : AbstractVar
{
    public void SetDirty() => dirtyStamp = DirtyStamp.FetchStamp();
}
