# What the areas of the game know of each other: interfaces and plain data. They stand beside the classes that they
# belong to, but are seen without them, so that areas can ask each other in circles and still build side by side.
#     game_interfaces(FOLDER HEADERS ... STANDS_ON ...)   makes the library FOLDER_api, with / as _

game_interfaces(boot
  HEADERS
    GameModeStateMachine.hpp GlobalState.hpp IAnalyticService.hpp IGameModesService.hpp IGameStateMachine.hpp
    ISceneLoader.hpp IScenesPreloader.hpp IWarmUpGameModeSceneService.hpp
  STANDS_ON
    engine_base engine_reflection engine_scene engine_tasks features_blackjack_api features_boosters_api foundation
    logging rewards_kinds)

game_interfaces(features/autobattle
  HEADERS
    IAutoBattleGameContentEntity.hpp IFoldEventNakamaSaveLoadService.hpp IFoldEventProgressService.hpp
  STANDS_ON
    engine_base savesystem)

game_interfaces(features/blackjack
  HEADERS
    ButtonLocation.hpp EventButton.hpp EventButtonData.hpp
    IAutoRollService.hpp IBlackJackCustomRewardsScenario.hpp IBlackJackCustomRewardsScenarioService.hpp
    IBlackJackDoubleRewardAnimations.hpp IBlackJackEventBarState.hpp IBlackJackEventButtons.hpp IBlackJackGamePanel.hpp
    IBlackJackGameService.hpp IBlackJackInputToUIService.hpp IBlackJackRewardsCreator.hpp IBlackJackRulesService.hpp
    IBlackJackRuntimeService.hpp IBlackJackScreen.hpp IBlackJackTable.hpp ICardLayoutService.hpp ICardViewService.hpp
    ICardsFactory.hpp IDeckClickController.hpp IDeckLevelsService.hpp IDeckViewService.hpp IEnergyViewService.hpp
    IEventCardsBuilder.hpp INextDeckViewService.hpp IResourceViewForEffectsComponent.hpp IRewardsService.hpp
    IShieldTargets.hpp UniqueResultType.hpp
  STANDS_ON
    engine_base engine_drawing engine_math engine_reflection engine_tasks engine_templates engine_time
    features_blackjack_cards features_globalevents_kinds foundation rewards_api)

game_interfaces(features/boosters
  HEADERS
    IBoosterIconsService.hpp IBoosterSaveLoadService.hpp IBoosterService.hpp IBuildersRushService.hpp
    IGlobalBoosterService.hpp IGlobalBoosterStorage.hpp IGoldenMadnessService.hpp
  STANDS_ON
    engine_base engine_drawing engine_tasks engine_time rewards_api savesystem)

game_interfaces(features/collections
  HEADERS
    ChestHintType.hpp CollectableCardModel.hpp IChestGiver.hpp IChestGiverFactory.hpp
    ICollectableGameContentEntity.hpp ICollectableNakamaSaveLoadService.hpp ICollectableNetworkRewardSpawner.hpp
    ICollectableRuntimeDataService.hpp ICollectableSaveLoadService.hpp ICollectableService.hpp IHintFactory.hpp
  STANDS_ON
    engine_base engine_drawing engine_reflection engine_tasks features_boosters_api rewards_api rewards_kinds
    savesystem)

game_interfaces(features/competitions
  HEADERS
    IHunterLeagueGameContentEntity.hpp ITournamentGameContentEntity.hpp ITournamentNakamaSaveLoadService.hpp
    ITournamentRewardsScenarioFactory.hpp ITournamentRuntimeDataService.hpp ITournamentService.hpp
    TournamentStorageData.hpp
  STANDS_ON
    engine_base engine_tasks engine_time features_globalevents_api rewards_model savesystem)

game_interfaces(features/globalevents
  HEADERS
    DefinitionData.hpp EventCalendarContainer.hpp EventCalendarData.hpp GameContentEntityNotifyData.hpp
    IGameContentEntityNotifyDataProvider.hpp IGlobalEventsGameContentService.hpp IGlobalEventsRewardsService.hpp
    IGlobalEventsService.hpp
  STANDS_ON
    balance engine_base engine_reflection engine_tasks engine_time features_globalevents_kinds)

game_interfaces(features/handevents
  HEADERS
    CardEventProbabilitiesData.hpp CardEventProbabilitiesDataContainer.hpp EventBarReward.hpp
    IEventBarGameContentEntity.hpp IEventBarRewardsService.hpp IEventBarRuntimeService.hpp
    IEventBarSaveLoadService.hpp IEventBarService.hpp IEventPointsBar.hpp IMagicNumberGameContentEntity.hpp
    IPointsBarCounter.hpp
  STANDS_ON
    balance engine_reflection engine_tasks features_globalevents_api rewards_api savesystem)

game_interfaces(features/kingdom
  HEADERS
    BiomeBlackJackData.hpp BiomeButtonIconsData.hpp BiomeConfig.hpp BiomeData.hpp BiomeDataBuild.hpp
    BiomeElementUpgradeData.hpp BiomeMapData.hpp IBiomeFactory.hpp IBiomeInformant.hpp IBiomeService.hpp
    IBiomesMap.hpp INextBiomeRewardScenarioFactory.hpp IUpgradeStorage.hpp IUpgradesSaveLoadService.hpp UIData.hpp
  STANDS_ON
    balance engine_base engine_drawing engine_reflection engine_tasks engine_templates foundation rewards_model
    savesystem)

game_interfaces(features/minigames
  HEADERS
    IMiniSlotAutoSpinRunner.hpp)

game_interfaces(features/player
  HEADERS
    IDialogueSystemService.hpp IPlayerProfileNakamaSaveLoadService.hpp IPlayerService.hpp
    IPlayerStatisticManipulateDataService.hpp IPlayerStatisticNakamaSaveLoadService.hpp
    IPlayerStatisticRuntimeDataService.hpp IPlayerStatisticService.hpp IRateUsService.hpp PlayerLevelProgress.hpp
    PlayerStatisticType.hpp
  STANDS_ON
    engine_base engine_reflection engine_tasks savesystem)

game_interfaces(features/progression
  HEADERS
    AchievementProgressRewardModel.hpp AchievementQuestModel.hpp IAchievementsGameContentEntity.hpp
    IAchievementsRuntimeService.hpp IAchievementsService.hpp IKingdomAdvancementService.hpp
    ILocalGameContentEventsSaveLoadService.hpp ILocalGameContentEventsService.hpp IRewardCalendarGiveoutStorage.hpp
    IRewardCalendarNakamaSaveLoadService.hpp IRewardCalendarService.hpp RewardCalendarDays.hpp
    RewardCalendarInGameData.hpp
  STANDS_ON
    engine_base engine_drawing engine_reflection engine_tasks rewards_api savesystem)

game_interfaces(features/raids
  HEADERS
    BotsAttackType.hpp BotsNewsData.hpp FakeAttackSetup.hpp FakePlayer.hpp IBiomeAttackPlayersSelectionService.hpp
    IBotsNewsNotifierService.hpp IBotsNewsService.hpp IBotsSaveLoadService.hpp IBotsService.hpp
    IFakePlayersSaveLoadService.hpp IFakePlayersService.hpp INextStealFactory.hpp INextStealService.hpp
  STANDS_ON
    engine_base engine_drawing engine_reflection engine_tasks engine_time savesystem)

game_interfaces(features/shop
  HEADERS
    IInAppRestoreService.hpp IInAppService.hpp IMiniShopService.hpp IOfferStarterPackObserver.hpp
    IOfferStarterPackSaveLoadService.hpp IShopDataService.hpp IShopSaveLoadService.hpp IShopService.hpp
    ProductAmountedSaveData.hpp ProductPlacement.hpp ShopOffersData.hpp ShopSectionsData.hpp
  STANDS_ON
    engine_base engine_reflection engine_tasks rewards_kinds savesystem)

game_interfaces(presentation
  HEADERS
    IGameModeStartEffect.hpp
  STANDS_ON
    engine_tasks rewards_kinds)

game_interfaces(rewards
  HEADERS
    GiftType.hpp IGlobalRewardsViewFactory.hpp IGlobalRewardsViewService.hpp ILostWalletService.hpp
    RewardsPanelCurrencyViewType.hpp SpawnType.hpp
  STANDS_ON
    engine_base engine_reflection engine_tasks features_globalevents_kinds)

game_interfaces(tools/api
  HEADERS
    AchievementsStrategyType.hpp BuildMetaStrategyType.hpp IGameSimulator.hpp MiniSlotStrategyType.hpp
    PlinkoStrategyType.hpp SimulationBuildingBuyData.hpp SimulationCustomData.hpp SimulationGameEventData.hpp
    SimulationGameModeData.hpp SimulationLogData.hpp SimulationMiniSlotData.hpp SimulationPlinkoData.hpp
    SimulationSettingsData.hpp SimulationSummaryData.hpp SimulationTurnData.hpp
  STANDS_ON
    engine_reflection engine_tasks rewards_api)

game_interfaces(ui
  HEADERS
    IMenuPanelService.hpp MenuPanelButtonType.hpp
  STANDS_ON
    engine_base engine_reflection engine_tasks engine_templates)
