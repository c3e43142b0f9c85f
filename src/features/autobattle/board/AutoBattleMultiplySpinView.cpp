#include "features/autobattle/board/AutoBattleMultiplySpinView.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleMultiplySpinView::OnStarted() {
    _bet = _multiplySpinService->Changed().Subscribe([this] { ShowBet(); });
    ShowBet();
}

void AutoBattleMultiplySpinView::ShowBet() {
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
