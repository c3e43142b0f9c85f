#include "features/blackjack/views/table/BlackJackScreen.hpp"

#include "engine/drawing/Sprites.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"
#include "features/blackjack/panel/OpenGameModeMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackGameDeckCounterViewChangerMonoComponent.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;
using Global::PanelName;

void BlackJackScreen::Initialize() {
    _visualObserver->Initialize();
    _nextDeckViewService->Initialize();
    _deckViewService->SpawnDeckView();
    _deckViewService->DeckView()
        ->ResolveMonoComponent<BlackJackGameDeckCounterViewChangerMonoComponent>()
        ->UpdateViewForce();
    _energyViewService->Initialize();
    _scoreBarsObserver->Initialize();
    _gameScoreObserver->Initialize();
}

Task<> BlackJackScreen::WarmUp(CancellationToken token) {
    for (const std::string& address : Sprites::AllAddresses())
        if (address.starts_with("cards/") || address.starts_with("fx/"))
            _pictures.push_back(Sprites::Get(address));
    Sprites::Prepare(_pictures);
    std::vector<Task<>> loads{_animationsLoader->WarmUp(token)};
    for (const Ui::PanelData& panel : _addressableConfig->Panels)
        loads.push_back(AddPanel(panel, token));
    return WhenAll(std::move(loads));
}

Task<> BlackJackScreen::AddPanel(Ui::PanelData panel, CancellationToken token) {
    _panels += co_await _panelStorage->Add(panel, *_container, token);
}

Task<> BlackJackScreen::OpenPanels() {
    if (Counters().Panel())
        Counters().ForceShow(); // a map hides them without closing them
    std::vector<Task<>> openings;
    for (const PanelName name : {PanelName::BlackjackGamePanel, PanelName::CommonPanel})
        if (!_panelService->IsOpen(name))
            openings.push_back(AsTask(_panelService->OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(name)));
    return WhenAll(std::move(openings));
}

void BlackJackScreen::ClosePanel() { _panelService->HidePanelForce(PanelName::BlackjackGamePanel); }

void BlackJackScreen::FadePanels() {
    constexpr double seconds = 0.5;
    FadeTo(GamePanel().Panel()->HideButtonsCanvasGroup(), 0, seconds)
        .SetEase(Ease::InOutSine)
        .SetId("LoadGameMode Buttons");
    _panelService->HidePanelWithAnimation(PanelName::CommonPanel);
}

void BlackJackScreen::SetDeckAlone(bool isAlone) {
    if (const auto& counters = Counters().Panel()) {
        Counters().SetInput(!isAlone);
        counters->MenuButton->Holder().SetActive(!isAlone);
    }
    if (const auto& panel = GamePanel().Panel()) {
        constexpr double seconds = 0.4;
        CanvasGroup& buttons = panel->HideButtonsCanvasGroup();
        buttons.Interactable = !isAlone;
        FadeTo(buttons, isAlone ? 0 : 1, isAlone ? 0 : seconds);
    }
    _sceneService->GameSceneComponentsProvider().NextDeckRoot->SetActive(!isAlone);
}

bool BlackJackScreen::TryOpenGameMode(GlobalEvents::ContentType contentType) {
    const auto& panel = GamePanel().Panel();
    if (!panel)
        return false;
    const auto entrances = panel->Holder().GetAllInChildren<OpenGameModeMonoComponent>();
    return std::ranges::any_of(entrances, [contentType](OpenGameModeMonoComponent* entrance) {
        if (entrance->ContentType != contentType || !entrance->IsRunning())
            return false;
        const Task<bool> click = entrance->OnClick(); // nothing flies between hands, so it needn't wait
        return click.IsFinished() && click.Result();
    });
}

}
