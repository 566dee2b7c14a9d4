/*
 * Lets callers read the running edition, null until one is saved.
 */
namespace App.Core;

public interface IGameConfigProvider
{
    IGameConfig? GameConfig { get; }
}
