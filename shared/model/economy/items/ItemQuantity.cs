/*
 * Pairs an optional item with an amount, without checking either.
 */
namespace OskelShared.Package.Model.Economy;

public class ItemQuantity
{
    public Item? Item;
    public int Amount;
}
