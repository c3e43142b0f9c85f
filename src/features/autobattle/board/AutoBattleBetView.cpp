#include "features/autobattle/board/AutoBattleBetView.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleBetView::OnStarted() {
    _bet = _multiplySpinService->Changed().Subscribe([this] { ShowBet(); });
    ShowBet();
}

void AutoBattleBetView::ShowBet() {
    const std::string bet =
        "x" + Foundation::TextToLettersConverter::FormatWithSpace(_multiplySpinService->CurrentValue());
    const bool isMax = _multiplySpinService->IsMaxLevel();
    _face->SetSprite(isMax ? _maxIcon : _defaultIcon);
    _caption->SetText(isMax ? "MAX BET" : "BET");
    if (_counterText->GetText() == bet)
        return;
    _counterText->SetText(bet);
    PunchScale(_counterText->GetTransform(), Vector3::All(0.2f), 0.25, 3);
}

}
