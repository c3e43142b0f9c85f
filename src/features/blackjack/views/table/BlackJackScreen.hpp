#pragma once

#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/IEnergyViewService.hpp"
#include "features/blackjack/INextDeckViewService.hpp"
#include "features/blackjack/panel/BlackJackGamePanelPresenter.hpp"
#include "features/blackjack/views/results/BlackJackAnimationsLoader.hpp"
#include "features/blackjack/views/score/GameScoreObserver.hpp"
#include "features/blackjack/views/score/ScoreBarsObserver.hpp"
#include "features/blackjack/views/table/BlackJackGameSceneVisualObserver.hpp"
#include "ui/hud/CommonPanel.hpp"
#include "ui/hud/CommonPanelPresenter.hpp"
#include "ui/panels/IPanelStorage.hpp"

namespace Features::BlackJack {

// The panels that belong to the table.
struct BlackJackAddressableConfig {
    static constexpr const char* FileName = "blackjack/views/Panels";

    std::vector<Ui::PanelData> Panels;
};
BOOST_DESCRIBE_STRUCT(BlackJackAddressableConfig, (), (Panels))

class BlackJackScreen final : public engine::Object, public IBlackJackScreen {
public:
    explicit BlackJackScreen(engine::Scope* container) : _container(container) {}

    void Initialize() override;
    engine::Task<> WarmUp(engine::CancellationToken token) override;
    void EnableScene() override { _sceneService->GameSceneComponentsProvider().EnableScene(); }
    void DisableScene() override { _sceneService->GameSceneComponentsProvider().DisableScene(); }
    engine::Task<> OpenPanels() override;
    void ClosePanel() override;
    void FadePanels() override;
    void UpdateShieldsView() override { Counters().UpdateShieldsView(); }
    void SetDeckAlone(bool isAlone) override;
    void MoveToBuildMeta() override { GamePanel().MoveToBuildMeta(); }
    bool TryOpenGameMode(GlobalEvents::ContentType contentType) override;

private:
    engine::Task<> AddPanel(Ui::PanelData panel, engine::CancellationToken token);
    Ui::CommonPanelPresenter& Counters() {
        return _panelService->GetPanelPresenter<Ui::CommonPanelPresenter>(Global::PanelName::CommonPanel);
    }
    BlackJackGamePanelPresenter& GamePanel() {
        return _panelService->GetPanelPresenter<BlackJackGamePanelPresenter>(
            Global::PanelName::BlackjackGamePanel);
    }

    engine::Config<BlackJackAddressableConfig> _addressableConfig;
    engine::Scope* _container;
    // Of cards and effects; kept, or each deal would read their files again.
    std::vector<engine::SpriteHandle> _pictures;
    engine::Subscriptions _panels;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::IPanelStorage> _panelStorage;
    engine::Inject<Boot::ISceneService<BlackJackGameSceneComponentsProvider>> _sceneService;
    engine::Inject<BlackJackGameSceneVisualObserver> _visualObserver;
    engine::Inject<INextDeckViewService> _nextDeckViewService;
    engine::Inject<IDeckViewService> _deckViewService;
    engine::Inject<IEnergyViewService> _energyViewService;
    engine::Inject<ScoreBarsObserver> _scoreBarsObserver;
    engine::Inject<GameScoreObserver> _gameScoreObserver;
    engine::Inject<BlackJackAnimationsLoader> _animationsLoader;
};

}
