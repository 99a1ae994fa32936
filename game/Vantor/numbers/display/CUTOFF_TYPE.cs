/*
 * Names three cutoff modes with fixed values from 0 to 2.
 */
namespace Vantor;

public enum CUTOFF_TYPE
{
    Ceil = 0,
    Round = 1,
    Floor = 2,
}
