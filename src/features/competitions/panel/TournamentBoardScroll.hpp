#pragma once

#include "features/competitions/panel/TournamentBoardMemberView.hpp"
#include "ui/scroll/SimpleScroll.hpp"

namespace Features::Competitions {

// All members by their places. The player's row stays in sight: while it is beyond an edge of the list, a
// copy of it lies there.
class TournamentBoardScroll final
    : public Ui::SimpleScroll<TournamentRow, TournamentBoardMemberView, TournamentBoardContext> {
public:
    void OnEnabled() override;
    void OnDisabled() override;
    void Show(std::vector<TournamentRow> rows);
    // With new scores and places; who has a new one glides there.
    void Update(std::vector<TournamentRow> rows);

private:
    void Glide(const std::vector<TournamentRow>& before);
    void ShowPlayer();
    void PlacePlayer();

    engine::Ref<engine::ScrollView> _list;
    engine::Ref<TournamentBoardMemberView> _tournamentBoardMemberView; // the copy
    engine::Ref<engine::RectTransform> _topAnchor, _bottomAnchor;      // where it lies
    TournamentBoardContext _context;
    engine::Subscription _scrolled;
    engine::Sequence _glide;

    BOOST_DESCRIBE_CLASS(TournamentBoardScroll, (Ui::SimpleScrollBase), (), (),
                         (_list, _tournamentBoardMemberView, _topAnchor, _bottomAnchor))
};

}
