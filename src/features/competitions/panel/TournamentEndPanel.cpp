#include "features/competitions/panel/TournamentEndPanel.hpp"

#include "features/hints/RewardWithHint.hpp"
#include "ui/widgets/PopIn.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::Competitions {

using namespace engine;

namespace {

void ShowPicture(Image& image, const SpriteHandle& sprite) {
    image.Holder().SetActive(bool(sprite));
    if (sprite)
        image.SetSprite(sprite);
}

}

const TournamentPlaceLook& TournamentEndPanelViewConfiguration::LookOf(int place) const {
    const auto look = std::ranges::find_if(
        Places, [place](const TournamentPlaceLook& each) { return place <= each.LastPlace; });
    return look == Places.end() ? Places.back() : *look;
}

Task<> TournamentEndPanel::Play(TournamentResult result, CancellationToken token) {
    ShowPlace(result);
    if (result.Place <= LastWinner) {
        _claimStep->SetActive(false);
        _winnerWithStats->SetActive(true);
        _board->Show(_rows->Of(result.Run, 1));
        co_await _continueButton->WaitForClick(token);
    }
    _winnerWithStats->SetActive(false);
    _claimStep->SetActive(true);
    _claimStep->Get<Ui::PopIn>()->Play();
    co_await _claimButton->WaitForClick(token);
}

void TournamentEndPanel::ShowPlace(const TournamentResult& result) {
    const TournamentPlaceLook& look = _config->LookOf(result.Place);
    _playerIconImage->SetSprite(_playerService->Data().Icon);
    ShowPicture(*_playerPanelImage, look.Wreath);
    ShowPicture(*_playerMedalImage, look.Medal);
    _playerNumberText->SetText(look.HasNumber ? std::to_string(result.Place) : "");
    _winnerText->SetText(fmt::format(fmt::runtime(look.Text), result.Place));
    for (const Rewards::SharedReward& reward : result.Rewards)
        Hints::ShowRewardWithHint(
            _config->Reward.Instantiate<Rewards::RewardViewMonoComponent>(*_rewardsRoot), reward);
}

}
