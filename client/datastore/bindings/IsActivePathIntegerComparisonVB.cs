namespace Trailvex.Client;

/// <inheritdoc/>
public class IsActivePathIntegerComparisonVB : IsActivePathNumberComparisonVB<int>;
