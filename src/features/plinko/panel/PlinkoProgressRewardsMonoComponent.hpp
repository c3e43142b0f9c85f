#pragma once

#include "engine/templates/Templates.hpp"
#include "features/plinko/panel/PlinkoAllWonView.hpp"
#include "features/plinko/panel/PlinkoProgressRewardViewMonoComponent.hpp"
#include "features/plinko/rules/PlinkoDataService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::Plinko {

// The way from prize to prize above the board, which the tickets fill.
class PlinkoProgressRewardsMonoComponent final : public engine::Component {
public:
    // Everything as it is now, at once.
    void SpawnAllRewards();
    // What a landing has won, one step after the other, and after those of the landing before.
    engine::Task<> Show(std::vector<PlinkoLadderPass> passes);
    // The tickets of the ball in play; none hides them.
    void ShowRound(int tickets);
    // That there is nothing more to win.
    void PointAtEnd() { _allWon->Jump(); }

    void OnCreated() override;

private:
    void Spawn(int prize, bool isComing = false);
    void SetCount(int completed);
    engine::Task<> ShowAfter(engine::Task<> earlier, std::vector<PlinkoLadderPass> passes);
    engine::Task<> Play(PlinkoLadderPass pass, engine::CancellationToken token);
    engine::Task<> Shift(PlinkoLadderPass pass, engine::CancellationToken token);
    float PlaceOf(int slot) const;

    engine::Ref<engine::Image> _fillBar;
    engine::Ref<engine::RectTransform> _rewardsRoot;
    engine::Ref<engine::Text> _counter;
    engine::Ref<engine::Text> _roundCounter;
    engine::Ref<engine::Transform> _ticketIcon;
    engine::Ref<PlinkoAllWonView> _allWon;
    engine::TemplateHandle _prizeTemplate, _lastPrizeTemplate;
    Ui::FillBarHorizontal _fillBarHorizontal;
    engine::Task<> _shown;
    std::map<int, engine::Ref<PlinkoProgressRewardViewMonoComponent>> _rewardsViews; // by their prizes
    engine::Inject<PlinkoDataService> _dataService;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(PlinkoProgressRewardsMonoComponent, (), (), (),
                         (_fillBar, _rewardsRoot, _counter, _roundCounter, _ticketIcon, _allWon,
                          _prizeTemplate, _lastPrizeTemplate))
};

}
