using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

public static class BootstrappingOperationExtensions
{
    /// <summary>The mean of the operations' progress by their weights.</summary>
    public static ProgressValue GetTotalProgress(this List<BootstrappingOperation> operations) => new(
        operations.Sum(operation => operation.OperationProgress.Current.Value * operation.OperationWeight)
        / operations.Sum(operation => operation.OperationWeight));
}
