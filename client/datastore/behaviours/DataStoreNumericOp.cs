/*
 * Selects the arithmetic in SetDataStorePathNumber; Set falls to its default arm, which writes
 * Value unchanged.
 */
namespace Trailvex.Client.Datastore;

public enum DataStoreNumericOp
{
    Set = 0,
    Add = 1,
    Subtract = 2,
    Multiply = 3,
    Divide = 4,
}
