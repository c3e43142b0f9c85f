/*
 * Gives each sound a fixed number and makes the names known to reflection. The enum is split into
 * blocks by feature, each with its own first number and free numbers after its last. A new sound
 * goes into two places: the enum, with a number of its own, and the list under it. Since each
 * entry states its number, moving lines or adding one in between doesn't shift the others.
 */
#pragma once

#include "engine/reflection/Describe.hpp"

#include <boost/describe/enum.hpp>

namespace Presentation {

// Every sound that can be asked for. The numbers are kept, with gaps between the features for what is to
// come.
enum class AudioClipName {
    // Raid attack
    AttackGameModeAmbient = 1,
    // Counting starts at 1, so a zeroed AudioClipName matches no sound of this list.
    AttackRadioSpawn = 2,
    AttackAirshipFlyAway = 3,
    AttackDropBomb = 4,
    AttackExplosionBombVictory = 5,
    // Victory comes before Lose here, while the robbery's dragon has Lose at 302 and Victory at
    // 303. Choose by name, not by adding 1 for the other outcome.
    AttackExplosionBombLose = 6,
    AttackCardCombo = 7,
    AttackAnnouncement = 8,
    AttackArmageddon = 9,
    // The next block starts at 301, so 11 to 300 are free for more raid sounds.
    AttackCoefficientJump = 10,

    // Gates robbery
    RobberyGameModeAmbient = 301,
    RobberyDragonLose = 302,
    RobberyDragonVictory = 303,
    RobberyGateOpen = 304,
    RobberyComplete = 305,
    RobberyAnnouncement = 306,
    RobberyCoefficientJump = 307,

    // Royal Hunt
    RoyalHuntGameModeAmbient = 601,
    RoyalHuntHitEmptyDuck = 602,
    RoyalHuntHitRewardDuck = 603,
    RoyalHuntHit = 604,
    RoyalHuntMissDuckDown = 605,
    RoyalHuntRewardDuckDown = 606,
    RoyalHuntAnnouncement = 607,
    RoyalHuntBrokenDuckUI = 608,
    // Named without the Hunt that the others in this block have, so a search for RoyalHunt doesn't
    // find it.
    RoyalCoefficientJump = 609,

    // Build mode
    BuildMetaUpgrade = 901,
    BuildMetaSpawnBuild = 902,
    // LevelFlyingEffect plays this once the crown has reached its counter, not when it sets off.
    BuildMetaMoveCrown = 903,
    BuildMetaComplete = 904,
    BuildMetaMoveInMap = 905,
    BuildMetaOpenBiomeInMap = 906,

    // MiniSlot
    MiniSlotAmbient = 1201,
    MiniSlotMultiplierButton = 1202,
    MiniSlotMainRewardJoker = 1203,
    MiniSlotMainRewardCoins = 1204,
    MiniSlotMainRewardEnergy = 1205,
    MiniSlotSpinButton = 1206,
    MiniSlotSpinning = 1207,
    MiniSlotStopSpinning = 1208,
    MiniSlotTakeWinButton = 1209,
    MiniSlotEnergyProgress = 1210,
    MiniSlotCoinsProgress = 1211,
    MiniSlotEntryBonus = 1212,
    // The last of its block; 1214 to 1500 are free.
    MiniSlotReelTick = 1213,

    // Main gameplay
    MainGamePlayAmbient = 1501,
    // 1502 and 1503 have no name, so not every number within a block can be cast to a sound.
    MainGamePlayMoveCollectEnergy = 1504,
    // Another gap: 1505 to 1510 have no name either. A loop from the first to the last number of
    // this block would meet both.
    MainGamePlayClickCommon = 1511,
    MainGamePlayCollectCoins = 1512,
    MainGamePlayMoveCollectCoins = 1513,
    MainGamePlayClouds = 1514,
    MainGamePlayChestOpen = 1515,
    MainGamePlayJingle = 1516,
    MainGamePlayResourceCollect = 1517,
    MainGamePlayOfferMovePlaces = 1518,
    MainGamePlayOfferOpenLock = 1519,
    MainGamePlayOpenOfferEventsPanels = 1520,
    MainGamePlayShopPurchaseNotify = 1521,
    MainGamePlayExitPanel = 1522,
    MainGamePlayChestCardShow = 1523,
    MainGamePlayToolTip = 1524,
    MainGamePlayCoinRain = 1525,
    // New sounds of this block can go on from 1527, up to 1800.
    MainGamePlayCollectSwords = 1526,

    // Plinko
    PlinkoAmbient = 1801,
    PlinkoBallSpawn = 1802,
    PlinkoBonusComplete = 1803,
    PlinkoBallDropInBucket = 1804,
    PlinkoHitBonus = 1805,
    PlinkoHitBoost = 1806,
    PlinkoHitCommon = 1807,
    PlinkoOpenBag = 1808,
    PlinkoOpenGameMode = 1809,
    // The other place for a ball to drop, the bucket, is 1804. Numbers within a block don't group
    // what belongs together, so a range check can't stand in for a list of names.
    PlinkoBallDropInCenterHole = 1810,
    PlinkoCurrencyCollect = 1811,
    PlinkoBoostActivated = 1812,
    PlinkoProgressReward = 1813,
    PlinkoCurrencyCollectHalf = 1814,

    // Achievements
    AchievementsDaySwap = 2101,
    // Achievement is singular here and plural in the entry above. Text that is matched against
    // these names needs the exact spelling.
    AchievementProgressBarRewardCollect = 2102,

    // Kingdom advancement
    KingdomAdvancementCollectCard = 2401,

    // AutoBattle
    AutoBattleAttackDoubleSwords = 2701,
    AutoBattleAttackRegular = 2702,
    AutoBattleAttackSingleSword = 2703,
    AutoBattleBigWin = 2704,
    AutoBattleBlockerBushDestruction = 2705,
    AutoBattleBlockerBushTap0 = 2706,
    // The two taps follow each other, so 2706 plus 0 or 1 gives the right one. 2708 is taken by
    // another sound, so a third tap could not continue this row.
    AutoBattleBlockerBushTap1 = 2707,
    AutoBattleCardCoins = 2708,
    AutoBattleCardCoinsCollect = 2709,
    AutoBattleCardSword = 2710,
    AutoBattleEnemyAttack = 2711,
    AutoBattleEnemyBushGrowth = 2712,
    AutoBattleMusic = 2713,
    AutoBattleNextLevel = 2714,
    AutoBattleWheelFigureDeath = 2715,
    AutoBattleWheelFigureMoneyCollect = 2716,
    AutoBattleWheelFigureSpawnMoney = 2717,
    AutoBattleStack = 2718,
    AutoBattleWheelFigureSpinActivate = 2719,
    AutoBattleWheelFigureSpinWin = 2720,
    AutoBattleOpenBag = 2721,
    AutoBattlePumpButton = 2722,
    // 2724 to 3000 are free after this one.
    AutoBattleFire = 2723,

    // Bot attacks
    BotsAttackAlertRobbery = 3001,
    // This block has less room than those before: blackjack starts at 3101, a hundred further on
    // and not three hundred, which leaves 3004 to 3100.
    BotsAttackAlertAttack = 3002,
    BotsAttackAlertShield = 3003,

    // Blackjack
    BlackJackBigWin = 3101,
    BlackJackPlayMultiplierButton = 3102,
    BlackJackCardCollectEnergy = 3103,
    BlackJackCardComboEnergy = 3104,
    BlackJackPlayCollectShield = 3105,
    BlackJackCardComboShield = 3106,
    BlackJackStartMoveCard = 3107,
    BlackJackEndMoveCard = 3108,
    BlackJackShuffleCards = 3109,
    BlackJackFoldCards = 3110,
    BlackJackMergeMegaShields = 3111,
    BlackJackMergeJumpEnergy = 3112,
    // 3114 to 3400 are free after this one.
    BlackJackBust = 3113,

    // Daily calendar
    DailyCalendarAnnounce = 3401,
    DailyCalendarProgressReward = 3402,
    DailyCalendarCollect = 3403,
    DailyCalendarProgressMovement = 3404,

    // Tournament
    TournamentCurrencyCollect = 3701,
    TournamentCurrencySpawn = 3702,
    // Two above the usual collect sound at 3701. For the magic number the same pair is three
    // apart, 4103 and 4106, so no common offset leads from one to the other.
    TournamentCurrencyCollectLast = 3703,
    TournamentProgressBarMovement = 3704,
    TournamentProgressReward = 3705,

    // Kingdom Boom
    KingdomBoomButtonActivation = 4001,

    // Magic Number
    MagicNumberButtonActivation = 4101,
    MagicNumberCollectSpawn = 4102,
    MagicNumberCollect = 4103,
    MagicNumberProgressBarMovement = 4104,
    MagicNumberProgressReward = 4105,
    MagicNumberCollectLast = 4106,
    // The event bar starts at 4201, which leaves 4108 to 4200 for this block.
    MagicNumberFinalEventProgressBarMovement = 4107,

    // Event Bar
    EventBarProgressMovement = 4201,
    // The highest number so far. The last three blocks start a hundred apart, at 4001, 4101 and
    // 4201.
    EventBarProgressReward = 4202,
};
// The macro can't read the enum itself and knows just the names given here. The list keeps the
// order of the enum, which makes it easy to compare the two after a change. A name has to be
// spelled as above; renaming a sound means changing both places, while a new number needs no
// change here.
DESCRIBE_LONG_ENUM(
    AudioClipName, AttackGameModeAmbient, AttackRadioSpawn, AttackAirshipFlyAway, AttackDropBomb,
    AttackExplosionBombVictory, AttackExplosionBombLose, AttackCardCombo, AttackAnnouncement,
    AttackArmageddon, AttackCoefficientJump, RobberyGameModeAmbient, RobberyDragonLose, RobberyDragonVictory,
    RobberyGateOpen, RobberyComplete, RobberyAnnouncement, RobberyCoefficientJump, RoyalHuntGameModeAmbient,
    RoyalHuntHitEmptyDuck, RoyalHuntHitRewardDuck, RoyalHuntHit, RoyalHuntMissDuckDown,
    RoyalHuntRewardDuckDown, RoyalHuntAnnouncement, RoyalHuntBrokenDuckUI, RoyalCoefficientJump,
    BuildMetaUpgrade, BuildMetaSpawnBuild, BuildMetaMoveCrown, BuildMetaComplete, BuildMetaMoveInMap,
    BuildMetaOpenBiomeInMap, MiniSlotAmbient, MiniSlotMultiplierButton, MiniSlotMainRewardJoker,
    MiniSlotMainRewardCoins, MiniSlotMainRewardEnergy, MiniSlotSpinButton, MiniSlotSpinning,
    MiniSlotStopSpinning, MiniSlotTakeWinButton, MiniSlotEnergyProgress, MiniSlotCoinsProgress,
    MiniSlotEntryBonus, MiniSlotReelTick, MainGamePlayAmbient, MainGamePlayMoveCollectEnergy,
    MainGamePlayClickCommon, MainGamePlayCollectCoins, MainGamePlayMoveCollectCoins, MainGamePlayClouds,
    MainGamePlayChestOpen, MainGamePlayJingle, MainGamePlayResourceCollect, MainGamePlayOfferMovePlaces,
    MainGamePlayOfferOpenLock, MainGamePlayOpenOfferEventsPanels, MainGamePlayShopPurchaseNotify,
    MainGamePlayExitPanel, MainGamePlayChestCardShow, MainGamePlayToolTip, MainGamePlayCoinRain,
    MainGamePlayCollectSwords, PlinkoAmbient, PlinkoBallSpawn, PlinkoBonusComplete, PlinkoBallDropInBucket,
    PlinkoHitBonus, PlinkoHitBoost, PlinkoHitCommon, PlinkoOpenBag, PlinkoOpenGameMode,
    PlinkoBallDropInCenterHole, PlinkoCurrencyCollect, PlinkoBoostActivated, PlinkoProgressReward,
    PlinkoCurrencyCollectHalf, AchievementsDaySwap, AchievementProgressBarRewardCollect,
    KingdomAdvancementCollectCard, AutoBattleAttackDoubleSwords, AutoBattleAttackRegular,
    AutoBattleAttackSingleSword, AutoBattleBigWin, AutoBattleBlockerBushDestruction,
    AutoBattleBlockerBushTap0, AutoBattleBlockerBushTap1, AutoBattleCardCoins, AutoBattleCardCoinsCollect,
    AutoBattleCardSword, AutoBattleEnemyAttack, AutoBattleEnemyBushGrowth, AutoBattleMusic,
    AutoBattleNextLevel, AutoBattleWheelFigureDeath, AutoBattleWheelFigureMoneyCollect,
    AutoBattleWheelFigureSpawnMoney, AutoBattleStack, AutoBattleWheelFigureSpinActivate,
    AutoBattleWheelFigureSpinWin, AutoBattleOpenBag, AutoBattlePumpButton, AutoBattleFire,
    BotsAttackAlertRobbery, BotsAttackAlertAttack, BotsAttackAlertShield, BlackJackBigWin,
    BlackJackPlayMultiplierButton, BlackJackCardCollectEnergy, BlackJackCardComboEnergy,
    BlackJackPlayCollectShield, BlackJackCardComboShield, BlackJackStartMoveCard, BlackJackEndMoveCard,
    BlackJackShuffleCards, BlackJackFoldCards, BlackJackMergeMegaShields, BlackJackMergeJumpEnergy,
    BlackJackBust, DailyCalendarAnnounce, DailyCalendarProgressReward, DailyCalendarCollect,
    DailyCalendarProgressMovement, TournamentCurrencyCollect, TournamentCurrencySpawn,
    TournamentCurrencyCollectLast, TournamentProgressBarMovement, TournamentProgressReward,
    KingdomBoomButtonActivation, MagicNumberButtonActivation, MagicNumberCollectSpawn, MagicNumberCollect,
    MagicNumberProgressBarMovement, MagicNumberProgressReward, MagicNumberCollectLast,
    MagicNumberFinalEventProgressBarMovement, EventBarProgressMovement, EventBarProgressReward)

}
