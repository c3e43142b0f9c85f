#include "features/competitions/panel/InfoPanelShower.hpp"

#include "engine/scene/Transform.hpp"

namespace Features::Competitions {

void InfoPanelShower::Initialize(const TournamentTypeSettings& settings) {
    _subscriptions += _infoOpenButton->Clicked.Subscribe([this] { ActivatePanel(true); });
    _subscriptions += _infoCloseButton->Clicked.Subscribe([this] { ActivatePanel(false); });
    std::size_t line = 0;
    for (const int score : {settings.MaxTournamentCurrencyForDuck, settings.MaxTournamentCurrencyForRobbery,
                            settings.MaxTournamentCurrencyForAttack}) {
        engine::Text& text = *_scores.at(line++);
        text.SetText(std::to_string(score));
        text.GetTransform().Parent()->Holder().SetActive(score != 0);
    }
}

}
