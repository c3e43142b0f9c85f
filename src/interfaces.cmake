# What the areas of the game know of each other: interfaces and plain data. They stand beside the classes that they
# belong to, but are seen without them, so that areas can ask each other in circles and still build side by side.
#     game_interfaces(FOLDER HEADERS ... STANDS_ON ...)   makes the library FOLDER_api, with / as _

game_interfaces(boot
  HEADERS
    Asset.hpp GameModeStateMachine.hpp GlobalState.hpp IAddressableLoadService.hpp IAnalyticService.hpp
    IGameModesService.hpp IGameStateMachine.hpp ISceneLoader.hpp IScenesPreloader.hpp
    IWarmUpGameModeSceneService.hpp
  STANDS_ON
    engine_base engine_drawing engine_reflection engine_scene engine_sound engine_tasks engine_templates
    features_blackjack_api features_boosters_api foundation rewards_kinds)

game_interfaces(features/blackjack
  HEADERS
    IAutoRollService.hpp IBlackJackCustomRewardsScenario.hpp IBlackJackCustomRewardsScenarioService.hpp
    IBlackJackInputToUIService.hpp IDeckLevelsService.hpp UniqueResultType.hpp
  STANDS_ON
    engine_base engine_drawing engine_math engine_reflection engine_tasks features_globalevents_kinds foundation)

game_interfaces(features/boosters
  HEADERS
    IBoosterIconsService.hpp IBoosterService.hpp IGlobalBoosterService.hpp
  STANDS_ON
    engine_base engine_drawing engine_tasks engine_time rewards_api)

game_interfaces(features/globalevents
  HEADERS
    DefinitionData.hpp EventCalendarData.hpp IGlobalEventsGameContentService.hpp IGlobalEventsRewardsService.hpp
    IGlobalEventsService.hpp
  STANDS_ON
    engine_base engine_reflection engine_tasks engine_time features_globalevents_kinds)

game_interfaces(features/handevents
  HEADERS
    CardEventProbabilitiesData.hpp CardEventProbabilitiesDataContainer.hpp IHandEventsInformant.hpp
  STANDS_ON
    balance engine_reflection)

game_interfaces(features/kingdom
  HEADERS
    BiomeData.hpp BiomeElementUpgradeData.hpp IBiomeInformant.hpp IBiomeService.hpp IUpgradeStorage.hpp
  STANDS_ON
    engine_reflection engine_tasks foundation)

game_interfaces(features/player
  HEADERS
    IPlayerService.hpp)

game_interfaces(features/progression
  HEADERS
    IKingdomAdvancementService.hpp
  STANDS_ON
    engine_tasks)

game_interfaces(features/raids
  HEADERS
    FakePlayer.hpp IFakePlayersService.hpp INextStealFactory.hpp INextStealService.hpp
  STANDS_ON
    engine_base engine_drawing engine_reflection engine_tasks)

game_interfaces(presentation
  HEADERS
    IGameModeStartEffect.hpp
  STANDS_ON
    engine_tasks rewards_kinds)

game_interfaces(rewards
  HEADERS
    IGlobalRewardsViewFactory.hpp IGlobalRewardsViewService.hpp ILostWalletService.hpp
  STANDS_ON
    engine_base engine_tasks features_globalevents_kinds)

game_interfaces(tools/api
  HEADERS
    AchievementsStrategyType.hpp BuildMetaStrategyType.hpp IGameSimulator.hpp MiniSlotStrategyType.hpp
    PlinkoStrategyType.hpp SimulationBuildingBuyData.hpp SimulationCustomData.hpp SimulationGameEventData.hpp
    SimulationGameModeData.hpp SimulationLogData.hpp SimulationMiniSlotData.hpp SimulationPlinkoData.hpp
    SimulationSettingsData.hpp SimulationSummaryData.hpp SimulationTurnData.hpp
  STANDS_ON
    engine_reflection engine_tasks logging rewards_api)

game_interfaces(ui
  HEADERS
    ICustomScenario.hpp ILoadingScreen.hpp IMenuPanelService.hpp IPanelPresenter.hpp IPanelPresenterLogic.hpp
    IPanelPresentersFactory.hpp IPanelPresentersService.hpp IPanelService.hpp IPanelStorage.hpp
    ISinglePanelScenarioService.hpp IUIFactory.hpp MenuPanelButtonType.hpp PanelBase.hpp PanelData.hpp
    PanelLocation.hpp PanelName.hpp StoragePanelData.hpp
  STANDS_ON
    engine_base engine_reflection engine_tasks engine_templates foundation_scene logging)
