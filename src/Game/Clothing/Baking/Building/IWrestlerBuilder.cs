namespace App.Clothing;

/// <summary>Makes anybody who is put together from parts, wrestler or not, visible on a bare skeleton.</summary>
public interface IWrestlerBuilder
{
    void Build(CustomInfo info);

    void Destroy();
}
