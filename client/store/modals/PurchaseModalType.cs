namespace Trailvex.Client.Store;

/// <summary>How a purchase modal lays out what is bought.</summary>
public enum PurchaseModalType
{
    Single = 0,
    Multiple = 1,
    Donation = 2,
}
