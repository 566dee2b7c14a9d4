/*
 * Three constants, numbered from 0, that distinguish integer, float and text.
 */
namespace Engine.Storage;

internal enum StoredKind
{
    Integer,
    Float,
    Text,
}
