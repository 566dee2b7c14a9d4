namespace App.Clothing;

/// <summary>Makes a hero visible on a bare skeleton.</summary>
public interface IWrestlerBuilder
{
    void Build(CustomInfo info);

    void Destroy();
}
